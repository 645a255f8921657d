package com.nimbrel.restorecredentials

import android.content.Context
import android.os.Build
import androidx.credentials.ClearCredentialStateRequest
import androidx.credentials.CreateRestoreCredentialRequest
import androidx.credentials.CreateRestoreCredentialResponse
import androidx.credentials.CredentialManager
import androidx.credentials.GetCredentialRequest
import androidx.credentials.GetRestoreCredentialOption
import androidx.credentials.RestoreCredential
import androidx.credentials.exceptions.ClearCredentialProviderConfigurationException
import androidx.credentials.exceptions.CreateCredentialProviderConfigurationException
import androidx.credentials.exceptions.GetCredentialProviderConfigurationException
import androidx.credentials.exceptions.NoCredentialException
import androidx.credentials.exceptions.restorecredential.E2eeUnavailableException
import expo.modules.kotlin.exception.CodedException
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Coroutine
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

private class UnavailableException(cause: Throwable) : CodedException(
  "ERR_RESTORE_UNAVAILABLE",
  "Android Restore Credentials is unavailable on this device.",
  cause
)

/** Keeps one credential that travels with the phone's backup. Requests and responses pass unread. */
class RestoreCredentialsModule : Module() {
  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  private val manager: CredentialManager
    get() = CredentialManager.create(context)

  override fun definition() = ModuleDefinition {
    Name("NimbrelRestoreCredentials")

    Function("isRestoreCredentialsAvailable") {
      Build.VERSION.SDK_INT >= Build.VERSION_CODES.P
    }

    AsyncFunction("createRestoreCredential") Coroutine { requestJson: String ->
      try {
        create(requestJson, inCloud = true)
      } catch (withoutScreenLock: E2eeUnavailableException) {
        // It still moves to a new phone over a cable.
        create(requestJson, inCloud = false)
      }
    }

    AsyncFunction("getRestoreCredential") Coroutine { requestJson: String ->
      find(requestJson)
    }

    AsyncFunction("clearRestoreCredential") Coroutine { ->
      clear()
    }
  }

  private suspend fun create(requestJson: String, inCloud: Boolean): Map<String, Any> {
    val response = try {
      manager.createCredential(context, CreateRestoreCredentialRequest(requestJson, inCloud))
    } catch (noPlayServices: CreateCredentialProviderConfigurationException) {
      throw UnavailableException(noPlayServices)
    }
    return mapOf(
      "responseJson" to (response as CreateRestoreCredentialResponse).responseJson,
      "cloudBackupEnabled" to inCloud
    )
  }

  private suspend fun find(requestJson: String): String? = try {
    val request = GetCredentialRequest(listOf(GetRestoreCredentialOption(requestJson)))
    (manager.getCredential(context, request).credential as? RestoreCredential)?.authenticationResponseJson
  } catch (none: NoCredentialException) {
    null
  } catch (noPlayServices: GetCredentialProviderConfigurationException) {
    throw UnavailableException(noPlayServices)
  }

  private suspend fun clear() {
    try {
      manager.clearCredentialState(
        ClearCredentialStateRequest(ClearCredentialStateRequest.TYPE_CLEAR_RESTORE_CREDENTIAL)
      )
    } catch (noPlayServices: ClearCredentialProviderConfigurationException) {
      throw UnavailableException(noPlayServices)
    }
  }
}
