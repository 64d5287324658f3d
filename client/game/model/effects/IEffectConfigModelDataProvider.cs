namespace Tessary.Client.Game.Model.Effects;

public interface IEffectConfigModelDataProvider
{
    /// <summary>An unknown id is reported.</summary>
    IEffectConfig? GetEffectConfigById(int configId);

    IEffectConfig? GetEffectConfigByConfigBaseName(string buildingBaseName, EffectActionName actionName);

    /// <summary>The timed effect of an expiring building; null for any other building.</summary>
    IEffectConfig? GetExpiringEffect(ICityEntityConfig cityEntityConfig);
}
