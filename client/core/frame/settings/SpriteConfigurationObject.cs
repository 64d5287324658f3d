/*
 * Fixes the values of a ConfigurationObject to sprites; a subclass still supplies DeserializeKey,
 * and an unknown key gives null unless GetDefaultValue is overridden.
 */
namespace Tessary.Client.Core.Frame.Settings;

public abstract class SpriteConfigurationObject<TKey, TSerializedKey> : ConfigurationObject<TKey, Sprite, TSerializedKey>
    where TKey : notnull;
