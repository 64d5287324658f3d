namespace Tessary.Client.Game.Fellowships.Perks;

public interface IGuildProgression
{
    IReadOnlyList<IPerk> Perks { get; }

    int GuildLevel { get; }

    /// <summary>In premium currency; 0 when it is free.</summary>
    int ResetPrice { get; }

    /// <summary>What can be spent.</summary>
    int GuildXP { get; }
}
