namespace Tessary.Client.Core.Frame.Features;

/// <summary>A model that is emptied when the player logs out.</summary>
public abstract class InvalidatableModel
{
    /// <summary>Returns the model to its empty state.</summary>
    public abstract void Invalidate();

    [Inject]
    private void Initialize(LogoutSignal logoutSignal) => logoutSignal.Listen(Invalidate);
}
