namespace Tessary.World;

/// <summary>
/// A request that the rules do not allow. Whatever it had changed is undone; the player reads title and message.
/// </summary>
internal class RefusalException(string title, string message, int code = 0, Exception? cause = null) : Exception(message, cause)
{
    public const int SessionExpired = 401;
    public const int InvalidPosition = 3000;
    public const int EmailRejected = 5003;
    public const int PasswordRejected = 5004;
    public const int SpireTurnOver = 8007;

    /// <summary>
    /// What the request was about has ended, and the player could not know that yet. The client updates itself without a message.
    /// </summary>
    public const int JustEnded = 8008;

    public virtual SoftGameExceptionVO Record => As<SoftGameExceptionVO>();

    public T As<T>() where T : ExceptionVO, new() => new() { title = title, message = Message, code = code };
}
