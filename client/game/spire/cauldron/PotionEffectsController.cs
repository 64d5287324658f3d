using Tessary.Api.Services;

namespace Tessary.Client.Game.Spire.Cauldron;

/// <summary>Requests the potion effects from the server, and invests witch points in them.</summary>
public sealed class PotionEffectsController(IPotionEffectModelManipulator potionEffects) : QuorController
{
    public void RequestPotionEffects() => MessageBus.SendBackendMessage(new RequestCauldronServiceGetPotionEffects());

    public void InvestWitchPointsInPotionEffect(IPotionEffect potionEffect, int witchPointAmount) =>
        MessageBus.SendBackendMessage(new RequestCauldronServiceInvestWitchPoints(potionEffect.Id, witchPointAmount));

    protected override void SubscribeToBus()
    {
        Subscribe<ResponseCauldronServiceGetPotionEffects>(reply => potionEffects.SetPotionEffects(reply.ResponseData));
        Subscribe<ResponseCauldronServiceInvestWitchPoints>(reply => potionEffects.UpdatePotionEffect(reply.ResponseData));
    }
}
