/*
 * Supplies fixed texts for unusable store products, as an error that is neither retryable nor
 * fatal and has code 0.
 */
namespace Tessary.Client.Core.Communication.Errors;

/// <summary>The store's products cannot be used.</summary>
public sealed class InvalidProductsError() : BrixError(isRetryable: false, isFatal: false)
{
    public override string GetLogMessage() => "Received Invalid Products from store";

    public override string GetUserMessage() => "Problems loading shop products - please try again";
}
