using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Hud.SidePanels;

namespace Tessary.Client.Game.Fellowships.Foreign;

public sealed class SearchOrFoundGuildsMediator : AbstractSidePanelContent
{
    [Wired] private readonly ButtonComponent searchButton = null!, foundButton = null!;

    [Inject] private readonly OpenDialogCommand openDialog = null!;

    public override string Title => this._("GUILDS|Fellowship");

    protected override void OnStart()
    {
        foundButton.AddOnClickListener(() => openDialog.Execute(DialogConstants.GuildEditWindow));
        searchButton.AddOnClickListener(() => openDialog.Execute(DialogConstants.ApplyToSuggestedGuildDialog));
    }
}
