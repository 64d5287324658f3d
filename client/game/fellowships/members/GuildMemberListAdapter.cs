using Tessary.Client.Engine.Ui.Lists;

namespace Tessary.Client.Game.Fellowships.Members;

public sealed class GuildMemberListAdapter(
    Template template, IGuild guild, Action<IGuildMember, Node> rowClickAction, Container container)
    : AbstractTemplateBasedViewAdapter<IGuildMember, BaseGuildMemberListView>(template, guild.Members)
{
    private IGuild guild = guild;

    public void Show(IGuild newGuild)
    {
        guild = newGuild;
        UpdateData(newGuild.Members);
    }

    public override void UpdateView(Node view, int itemIndex)
    {
        foreach (var part in view.GetAllInChildren<BaseGuildMemberListView>(includeInactive: true))
            part.Setup(Data[itemIndex], rowClickAction, guild);
    }

    protected override Node InstantiateObject(Template rowTemplate, int viewType) => container.Instantiate(rowTemplate, null);

    protected override void SetViewData(BaseGuildMemberListView view, IGuildMember data) =>
        view.Setup(data, rowClickAction, guild);
}
