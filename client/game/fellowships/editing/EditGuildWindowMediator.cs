using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Game.Fellowships.Editing;

public sealed class EditGuildWindowMediator : AbstractWindowMediator
{
    [Inject] private readonly IOwnGuildDataProvider ownGuild = null!;

    protected override void LoadContent()
    {
        base.LoadContent();
        SetWindowTitle(this._(ownGuild.IsInGuild ? "GUILDS|Edit Fellowship Profile" : "GUILDS|Found Fellowship"));
    }
}
