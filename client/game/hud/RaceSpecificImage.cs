using Tessary.Client.Core.Accounts;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Hud;

/// <summary>Shows one picture to human players, and another picture to elven players.</summary>
public sealed class RaceSpecificImage : Component
{
    [Wired] private readonly Image? humanImage, elvenImage;

    [Inject] private readonly IOwnPlayerModelDataProvider player = null!;

    protected override void OnStart()
    {
        humanImage?.Node.SetActive(player.Race == Race.Humans);
        elvenImage?.Node.SetActive(player.Race == Race.Elves);
    }
}
