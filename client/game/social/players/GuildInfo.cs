using Tessary.Api.Records;
using Tessary.Client.Game.Fellowships.Banners;

namespace Tessary.Client.Game.Social.Players;

public interface IGuildInfo
{
    int Id { get; }

    string Name { get; }

    GuildBanner Banner { get; }
}

/// <param name="banner">Null for a default banner with the first shape and the first symbol, both in black.</param>
public class GuildInfo(int id, string name, GuildBannerVO? banner) : IGuildInfo
{
    public const int MEMBER_LIMIT = 25;

    public GuildInfo(GuildInfoVO vo) : this(vo.id, vo.name, vo.banner)
    {
    }

    public int Id => id;

    public string Name => name;

    public GuildBanner Banner { get; } = new(banner ?? new GuildBannerVO());
}
