/*
 * Asks the platform account for a credential and turns each outcome into a value. A null
 * credential marks failure, and the error code and text then say why.
 */
namespace Vitrail.Online;

/// <summary>What an identity provider answered: a credential, or else a failure.</summary>
public sealed record ProviderLoginResult(Credential? credential, ErrorCode errorCode = ErrorCode.NONE, string error = "")
{
    /// <summary>Never throws.</summary>
    internal static async Task<ProviderLoginResult> Request(string providerId, ErrorCode cancelledCode, ErrorCode failedCode)
    {
        try
        {
            // If the platform services are missing, the null dereference is caught below and
            // reported as failedCode.
            var credential = await Service.Get<PlatformServices>()!.Account.RequestCredential(providerId);
            return credential.Token != "" ? new(credential) : new(null, failedCode, $"Failed to retrieve a token from {providerId}.");
        }
        catch (OperationCanceledException)
        {
            return new(null, cancelledCode, "User cancelled login");
        }
        catch (Exception error)
        {
            return new(null, failedCode, $"Unsuccessfully authenticated. {error.Message}");
        }
    }
}
