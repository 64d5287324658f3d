using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Engine.Ui.Tooltips;

/// <summary>Says which tooltip a <see cref="ConfiguredTooltip"/> opens, and passes the data to the tooltip's content.</summary>
public interface ITooltipConfig
{
    DialogBase Dialog { get; }

    void InitMediator(TooltipContentMediator? content);
}

public class TooltipConfig(DialogBase dialog) : ITooltipConfig
{
    public DialogBase Dialog => dialog;

    public virtual void InitMediator(TooltipContentMediator? content) => content?.Init();
}

public sealed class TooltipConfig<T>(T payload, DialogBase dialog) : TooltipConfig(dialog)
{
    public T Payload => payload;

    public override void InitMediator(TooltipContentMediator? content)
    {
        // `Takes` checks the payload's actual type, which can be more specific than `T`.
        if (content is TooltipContentWithParamMediator typed
            && (typed is TooltipContentWithParamMediator<T> || typed.Takes(payload)))
        {
            typed.Init(payload);
        }
        else if (content is null)
        {
            ErrorTracking.RecordException("TooltipConfigInitWithNullMediator", "Tried to initialize with null tooltip mediator");
        }
        else
        {
            ErrorTracking.RecordException(
                "InfoRowTooltipPayloadFailedException",
                $"Failed to initialize content\npayload: {payload} contentMediator: {content.GetType()}");
        }
    }
}
