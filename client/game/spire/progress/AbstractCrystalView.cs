namespace Tessary.Client.Game.Spire.Progress;

/// <summary>A view of a crystal in the side panel: either the crystal itself, or its marker on the progress bar.</summary>
public abstract class AbstractCrystalView : Component
{
    [Wired] private readonly Button button = null!;

    public void SetOnClick(Action onClick) => button.OnClick = onClick;

    public abstract void SetState(SpireCrystalState state, bool isNextCrystal);
}
