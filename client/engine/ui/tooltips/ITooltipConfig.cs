using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Engine.Ui.Tooltips;

/// <summary>A tooltip together with what it shows, so that a model can decide what a general element explains.</summary>
public interface ITooltipConfig
{
    DialogBase Dialog { get; }

    void InitMediator(TooltipContentMediator? content);
}
