namespace Tessary.Client.Game.Buildings.Effects;

public interface IEffectConfigModelDataProvider
{
    /// <summary>An unknown id is reported.</summary>
    IEffectConfig? GetEffectConfigById(int configId);

    /// <summary>The effects that the building grants; none rather than an empty list.</summary>
    IReadOnlyList<IEffectConfig>? GetEffectConfigsByConfigBaseName(string buildingBaseName);

    IEffectConfig? GetEffectConfigByConfigBaseName(string buildingBaseName, EffectActionName actionName);

    /// <summary>None rather than an empty list.</summary>
    IReadOnlyList<IEffectConfig>? GetEffectConfigsByType(string type);

    /// <inheritdoc cref="GetEffectConfigsByName"/>
    IEffectConfig? GetEffectConfigByName(EffectActionName actionName);

    /// <summary>An action without configuration is reported, once.</summary>
    IReadOnlyList<IEffectConfig> GetEffectConfigsByName(EffectActionName actionName);

    /// <summary>The timed effect of an expiring building; null for any other building.</summary>
    IEffectConfig? GetExpiringEffect(ICityEntityConfig cityEntityConfig);

    /// <summary>What a proxy effect, such as feeding a pet, stands for on that building. A miss is reported.</summary>
    IEffectConfig? ResolveProxyEffectConfig(int proxyConfigId, string buildingBaseName);

    bool IsProxyEffectConfig(int? configId);
    bool HasProxyEffectConfig(string buildingBaseName);
    IEffectConfig? GetProxyEffectConfig(string buildingBaseName);
}
