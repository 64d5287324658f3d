namespace Tessary.Client.Game.Social.Mail;

/// <summary>Remembers names of existing players in their exact spelling.</summary>
public interface IPlayerSearchModel
{
    void AddPlayer(string name);

    bool HasPlayer(string name);
}

/// <inheritdoc cref="IPlayerSearchModel"/>
public sealed class PlayerSearchModel : InvalidatableModel, IPlayerSearchModel
{
    private const int MAX_CACHE_SIZE = 100;

    private readonly List<string> knownPlayers = [];

    /// <summary>Forgets the oldest name when there is no more room.</summary>
    public void AddPlayer(string name)
    {
        if (HasPlayer(name))
            return;
        if (knownPlayers.Count == MAX_CACHE_SIZE)
            knownPlayers.RemoveAt(0);
        knownPlayers.Add(name);
    }

    public bool HasPlayer(string name) => knownPlayers.Contains(name);

    public override void Invalidate() => knownPlayers.Clear();
}
