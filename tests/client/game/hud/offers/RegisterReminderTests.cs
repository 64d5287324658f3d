using Tessary.Client.Game.Hud.Offers;
using Tessary.Client.Game.Social.Players;
using Tessary.World;

namespace Tessary.Client.Tests.Game;

public sealed class RegisterReminderTests
{
    [Fact]
    public void A_guest_who_takes_a_name_late_is_asked_to_register_at_once()
    {
        using var mayor = new Mayor(StartingWorld.HeadStart);
        mayor.CloseGreetings();
        Assert.StartsWith("Your name", Offer());

        mayor.Get<UpdatePlayerNameCommand>().Execute("Aldermoor");
        mayor.Player.Until(() => mayor.Player.Account.GetAccountName() == "Aldermoor");

        Assert.StartsWith("Register", Offer());

        string? Offer() => mayor.Client.Stage.Scenes.FindAll<RaceNotificationMediator>().SingleOrDefault()?.Node.Read();
    }
}
