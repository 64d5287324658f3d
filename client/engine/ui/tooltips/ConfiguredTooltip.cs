namespace Tessary.Client.Engine.Ui.Tooltips;

/// <summary>A trigger that is told which tooltip to open and with what.</summary>
public class ConfiguredTooltip : BaseTooltip
{
    private ITooltipConfig? config;

    public virtual void SetTooltipConfig(ITooltipConfig? tooltipConfig)
    {
        config = tooltipConfig;
        Dialog = tooltipConfig?.Dialog;
    }

    protected override void InitContent(TooltipContentMediator? content)
    {
        // A plain configuration calls Init() itself, and a second call would add the content's rows twice.
        if (config?.GetType() != typeof(TooltipConfig))
            base.InitContent(content);
        config?.InitMediator(content);
    }
}
