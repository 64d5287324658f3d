using Tessary.Client.Core.Accounts;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.City;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.Hud.TopBar;
using Tessary.Client.Game.Model.Players;
using Tessary.Client.Game.Model.Resources;
using Tessary.Client.Game.Model.Settings;
using Tessary.Client.Game.Model.Workers;
using Tessary.Client.Tests.Game.City;
using Tessary.World;

namespace Tessary.Client.Tests.Game.Hud;

public sealed class HudJourneyTests : IDisposable
{
    private readonly Mayor mayor = new(StartingWorld.Advanced);
    private readonly Core.Accounts.Player player;

    public HudJourneyTests() => player = new(mayor.Client);

    [Fact]
    public void Look()
    {
        player.Client.Host.RunFor(4);
        player.Photograph("city");
        player.Click("settingsButton");
        player.See(DialogConstants.SettingsWindow);
        player.Photograph("settings");
        Assert.True(mayor.Client.Problems.Count == 0, string.Join('\n', mayor.Client.Problems));
    }

    public void Dispose() => mayor.Dispose();
}
