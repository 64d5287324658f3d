using Tessary.Client.Engine.Ui.Texts;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Hud.TopBar;

/// <summary>Assigns a resource to the label that shows its amount.</summary>
public sealed class AnimatedResourceAmountConfig
{
    [Wired] private readonly string resourceType = "";
    [Wired] private readonly AnimatedNumber animatedNumber = null!;

    /// <summary>Null if there is no resource of that name.</summary>
    public ResourceType? GetResourceType() => ResourceType.GetExistingResourceType(resourceType);

    public AnimatedNumber GetAnimatedNumber() => animatedNumber;
}
