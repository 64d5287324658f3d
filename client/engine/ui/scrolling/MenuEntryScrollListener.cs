/*
 * Passes the highlight component's event on to a virtual method, which a subclass overrides to
 * react. A subclass that overrides OnWake or OnDestroy must call the base method.
 */
namespace Tessary.Client.Engine.Ui.Scrolling;

public abstract class MenuEntryScrollListener : Component
{
    [Wired] private readonly MenuEntryScrollHighlightComponent scrollEntry = null!;

    protected virtual void OnActiveElementChanged(int index) { }

    protected override void OnWake() => scrollEntry.OnActiveElementChanged += OnActiveElementChanged;

    protected override void OnDestroy() => scrollEntry.OnActiveElementChanged -= OnActiveElementChanged;
}
