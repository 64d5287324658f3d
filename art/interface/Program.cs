using Tessary.Art.Interface;

// Draws the interface's frames, plates, buttons and signs into one sprite sheet. The seasons, the fellowships' banners, the
// tournaments' pennants and the cards of shop and quests get sheets of their own. Run it from the top of the repository with
// "dotnet run --project art/interface"; the argument "seasons" draws only the seasons' sheets.
var seasons = args is ["seasons", ..];
if (seasons || args.Length == 0)
{
    foreach (var (name, look) in new[] { ("season_dreams", Seasons.Dreams), ("season_joy", Seasons.Joy),
        ("seasonpass_shared", Seasons.Shared) })
    {
        var things = new Sheet();
        look.Draw(things);
        things.Save(Path.Combine(args.ElementAtOrDefault(1) ?? "content/bundles", name, "sprites/season"));
    }
}

if (seasons)
    return;
var sheet = new Sheet();
Frames.Draw(sheet);
Controls.Draw(sheet);
Signs.Draw(sheet);
sheet.Save(args is [var folder, ..] ? folder : "content/sprites/ui/skin");

var banners = new Sheet();
Banners.Draw(banners);
banners.Save(args is [_, var bannerFolder] ? bannerFolder : "content/sprites/ui/banners");

var cards = new Sheet();
Frames.DrawShopCards(cards);
cards.Save("content/sprites/shop/cards");

var questCards = new Sheet();
Frames.DrawQuestCards(questCards);
questCards.Save("content/sprites/ui/quests/cards");

var pennants = new Sheet();
Pennants.Draw(pennants);
pennants.Save(args is [_, _, var pennantFolder] ? pennantFolder : "content/sprites/ui/pennants");
