namespace Tessary.World;

/// <summary>Refuses a request that the game's rules do not allow. All changes that the request has made are undone.</summary>
internal class RefusalException(string title, string message, int code = 0, Exception? cause = null) : Exception(message, cause)
{
    public const int SessionExpired = 401;
    public const int InvalidPosition = 3000;
    public const int RegistrationRejected = 5003;
    public const int ConfirmationNotSent = 5006;

    /// <summary>
    /// The request was about an event, an offer or a turn that has just ended. The client updates itself without showing the
    /// message.
    /// </summary>
    public const int JustEnded = 8007;

    public virtual SoftGameExceptionVO Record => As<SoftGameExceptionVO>();

    public T As<T>() where T : ExceptionVO, new() => new() { title = title, message = Message, code = code };
}
