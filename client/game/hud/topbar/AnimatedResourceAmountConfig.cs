using Tessary.Client.Engine.Ui.Texts;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Hud.TopBar;

/// <summary>Which label counts which kind.</summary>
public sealed class AnimatedResourceAmountConfig
{
    [Wired] private readonly string resourceType = "";
    [Wired] private readonly AnimatedNumber animatedNumber = null!;

    /// <summary>None for a name that no kind has.</summary>
    public ResourceType? GetResourceType() => ResourceType.GetExistingResourceType(resourceType);

    public AnimatedNumber GetAnimatedNumber() => animatedNumber;
}
