using Tessary.Client.Engine.Ui.Lists;

namespace Tessary.Client.Game.Social.Mail;

public sealed class MessageRecipientListAdapter(Template template, Func<bool> isSelectable, Action<string> action)
    : AbstractTemplateBasedViewAdapter<string, MessageRecipientView>(template, null)
{
    protected override void SetViewData(MessageRecipientView view, string data) => view.SetData(data, isSelectable(), action);
}
