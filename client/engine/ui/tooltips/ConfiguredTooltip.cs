namespace Tessary.Client.Engine.Ui.Tooltips;

/// <summary>Opens a tooltip that an <see cref="ITooltipConfig"/> chooses and fills with data.</summary>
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
