namespace Tessary.Client.Engine.Ui.Tooltips;

/// <summary>Fills a tooltip. It is made anew for each opening.</summary>
public abstract class TooltipContentMediator : SceneObjectWithSignalSubscriber
{
    public virtual void Init() { }
}
