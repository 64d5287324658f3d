/*
 * Describes a sign-in failure; without arguments it holds None, -1 and "Undefined".
 */
namespace Tessary.Client.Core.Libraries.SingleSignOn;

public sealed record SingleSignOnError(
    SingleSignOnErrorCode ErrorCode = SingleSignOnErrorCode.None, int NativeErrorCode = -1, string Message = "Undefined");
