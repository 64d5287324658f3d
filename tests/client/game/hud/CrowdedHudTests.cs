using Tessary.Client.Core.Content.Localization;
using Tessary.Client.Game.Events.Challenges;
using Tessary.Client.Game.Hud.Offers;
using Tessary.Client.Game.Hud.SidePanels;
using Tessary.Client.Game.Shop.Offers;
using Tessary.Client.Game.Social.Mail;
using Tessary.World;

namespace Tessary.Client.Tests.Game;

public sealed class CrowdedHudTests
{
    // Round buttons may come this close with the corners of their squares.
    private const float Corner = 12;

    [Fact]
    public void Nothing_over_the_city_covers_a_button_however_much_goes_on()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        mayor.AwaitEvent();
        Assert.True(mayor.Get<IChallengeEventDataProvider>().IsEventActive());
        Assert.True(mayor.Get<IShopOfferModelDataProvider>().GetCurrentOffers().Count() > 3);

        var covered = new List<string>();
        foreach (var locale in (Locale[])[Locale.en_DK, Locale.de_DE])
        {
            mayor.Get<ChangeLanguageCommand>().Execute(locale);
            foreach (var size in (Vector2[])[new(1280, 720), new(2560, 1440)])
            {
                mayor.Client.Stage.ScreenSize = size;
                mayor.CloseGreetings();
                mayor.Client.Snap($"crowded-{locale}-{size.Y}");

                var buttons = mayor.Client.Stage.Scenes.FindAll<Button>()
                    .Where(button => button.Node.GetInParents<Canvas>() is { Mode: CanvasMode.Overlay })
                    .Select(button => (button.Node, Parts: PartsOf(button.Node, new Rect(Vector2.Zero, size))))
                    .Where(button => button.Parts.Count > 0).ToList();
                Assert.True(buttons.Count > 25, $"{buttons.Count}");
                covered.AddRange(
                    from first in buttons
                    from second in buttons.TakeWhile(other => other != first)
                    where !first.Node.IsInside(second.Node) && !second.Node.IsInside(first.Node)
                    let shared = first.Parts.SelectMany(part => second.Parts.Select(other => Shared(part, other))).MaxBy(Smaller)
                    where Smaller(shared) > Corner
                    select $"{locale} {size.Y}: {first.Node} and {second.Node} share {shared}");
            }
        }

        Assert.True(covered.Count == 0, string.Join('\n', covered));
    }

    [Fact]
    public void Open_side_panels_cover_no_offers_and_push_none_over_the_events()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        mayor.AwaitEvent();
        mayor.Client.Stage.ScreenSize = new(1280, 720);
        mayor.CloseGreetings();
        SidePanelMediator[] panels = [mayor.Client.Find<LeftSidePanelMediator>(), mayor.Client.Find<RightSidePanelMediator>()];
        foreach (var panel in panels)
            panel.Node.GetAllInChildren<SidePanelHandleMediator>().First(handle => handle.Node.ActiveSelf).FireHandlePressed();
        mayor.Client.Host.RunFor(1);

        var offers = mayor.Client.Find<CrmOfferHudMediator>().Node.GetAllInChildren<Image>()
            .Select(image => image.Node.WorldRect).ToList();
        var events = mayor.Client.Find<OffersHudMediator>().Node.Named("events").WorldRect;
        Assert.All(offers, offer => Assert.True(Smaller(Shared(offer, events)) <= 0, $"The offer at {offer} covers events at {events}."));
        var screen = new Rect(Vector2.Zero, mayor.Client.Stage.ScreenSize);
        Node[] covered =
            [mayor.Client.Find<RaceNotificationMediator>().Node, mayor.Client.Find<MessagesButtonMediator>().Node.Named("messageButton")];
        Assert.All(covered, button => Assert.True(PartsOf(button, screen).Count == 0, $"{button} shows above the panel that covers it."));
        Assert.All(panels, panel => Assert.InRange(panel.Node.Named("titleText").Parent!.WorldRect.Max.Y, 1, offers.Min(offer => offer.Min.Y)));
    }

    /// <summary>Where the button's pictures can be seen, with its caption and its badge.</summary>
    private static List<Rect> PartsOf(Node button, Rect screen)
    {
        for (var node = button; node is not null; node = node.Parent)
        {
            if (node.Get<Mask>() is not null)
                screen = Overlap(screen, node.WorldRect);
        }

        return
        [
            .. button.GetAllInChildren<Image>()
                .Where(image => image.Color.A > 0.1f && image.Sprite?.Name is not ("glow" or "rays"))
                .Select(image => Overlap(screen, image.Node.WorldRect)).Where(part => part is { Width: > 0, Height: > 0 }),
        ];
    }

    private static Rect Overlap(Rect one, Rect other) =>
        Rect.FromMinMax(Vector2.Max(one.Min, other.Min), Vector2.Min(one.Max, other.Max));

    private static Vector2 Shared(Rect one, Rect other) => Vector2.Min(one.Max, other.Max) - Vector2.Max(one.Min, other.Min);

    private static float Smaller(Vector2 size) => Math.Min(size.X, size.Y);
}
