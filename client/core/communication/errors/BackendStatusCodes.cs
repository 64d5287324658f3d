/*
 * Names status codes of server replies; 401 stands for an expired session.
 */
namespace Tessary.Client.Core.Communication.Errors;

public static class BackendStatusCodes
{
    public const int OK_CODE = 200;
    public const int SESSION_EXPIRED_ERROR_CODE = 401;
    public const int NOT_FOUND = 404;
    public const int SERVER_UPDATE_ERROR_CODE = 503;
}
