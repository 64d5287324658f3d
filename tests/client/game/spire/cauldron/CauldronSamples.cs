using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Spire.Cauldron;
using Tessary.Client.Tests.Content;

namespace Tessary.Client.Tests.Game;

internal static class CauldronSamples
{
    [Sample]
    public static CauldronPotionReadyPopupParam Potion() =>
        new(
            () => { }, new ResourceCollection(new(ResourceType.WITCH_POINTS, 120), new(ResourceType.PREMIUM, 30)),
            new CauldronRecipe(20));

    [Sample("CauldronWindow")]
    public static void FillShelf(TestClient client)
    {
        client.Get<GetCauldronDataUpdateCommand>().Execute();
        client.Get<GetCauldronPotionEffectsCommand>().Execute();
        client.RunUntil(() => client.Get<ICauldronIngredientsModelGetter>().HasIngredientsAvailable()
            && client.Get<IPotionEffectDataProvider>().AreAvailablePotionEffectsLoaded());
    }
}
