namespace Tessary.Client.Engine.Ui.Tooltips;

/// <summary>A trigger whose tooltip and data are set by an <see cref="ITooltipConfig"/>.</summary>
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
        // A plain `TooltipConfig` calls `Init()` itself. A second call would add the rows of the content twice.
        if (config?.GetType() != typeof(TooltipConfig))
            base.InitContent(content);
        config?.InitMediator(content);
    }
}
