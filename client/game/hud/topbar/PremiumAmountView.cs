/*
 * Shows the amount of the PREMIUM resource. The first value is set at injection without animation;
 * later resource updates go through SetPremiumValue, which animates.
 */
using Tessary.Client.Engine.Ui.Texts;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Hud.TopBar;

public sealed class PremiumAmountView : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly AnimatedNumber premiumNumber = null!;

    public void SetPremiumValue(int amount) => premiumNumber.Set(amount);

    [Inject]
    private void Initialize(IResourceModelDataProvider resources, ResourcesUpdateSignal updated)
    {
        premiumNumber.SetImmediately(resources.GetResourceByType(ResourceType.PREMIUM));
        Subscribe(updated, changed =>
        {
            // The signal also reports other resources, so updates that do not list PREMIUM are
            // ignored.
            if (changed.Contains(ResourceType.PREMIUM))
                SetPremiumValue(resources.GetResourceByType(ResourceType.PREMIUM));
        });
    }
}
