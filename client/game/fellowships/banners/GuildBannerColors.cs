using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Game.Fellowships.Banners;

/// <summary>Maps the colour numbers of banners to screen colours. A number without an entry is used as an RGB value.</summary>
public sealed class GuildBannerColors : ConfigurationObject<GuildBannerColor, Color, uint>
{
    public static Color ConvertIntToColor(uint value) =>
        Color.FromBytes((byte)(value >> 16), (byte)(value >> 8), (byte)value);

    protected override GuildBannerColor DeserializeKey(uint key) => new(key);

    protected override Color GetDefaultValue(GuildBannerColor key) => ConvertIntToColor(key.BackendColor);
}
