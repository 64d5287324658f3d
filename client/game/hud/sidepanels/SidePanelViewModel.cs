/*
 * Keeps the registered side panels in order of registration, which decides the panel that is found
 * first when several are open.
 */
namespace Tessary.Client.Game.Hud.SidePanels;

public interface ISidePanelViewGetter
{
    /// <summary>Returns a copy of the list.</summary>
    List<ISidePanelMediator> GetSidePanelMediators();
}

public interface ISidePanelViewSetter
{
    void AddSidePanelMediator(ISidePanelMediator? mediator);
}

public sealed class SidePanelViewModel : InvalidatableModel, ISidePanelViewGetter, ISidePanelViewSetter
{
    private readonly List<ISidePanelMediator> mediators = [];

    public List<ISidePanelMediator> GetSidePanelMediators() => [.. mediators];

    public void AddSidePanelMediator(ISidePanelMediator? mediator)
    {
        // Null and repeated registrations are ignored, so a panel keeps its first place.
        if (mediator is not null && !mediators.Contains(mediator))
            mediators.Add(mediator);
    }

    /// <summary>
    /// Panels must register again after this to be found.
    /// </summary>
    public override void Invalidate() => mediators.Clear();
}
