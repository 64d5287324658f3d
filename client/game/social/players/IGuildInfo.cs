/*
 * Describes a fellowship, with a name and a banner always expected.
 */
using Tessary.Client.Game.Fellowships.Banners;

namespace Tessary.Client.Game.Social.Players;

public interface IGuildInfo
{
    int Id { get; }

    string Name { get; }

    GuildBanner Banner { get; }
}
