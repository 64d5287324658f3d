namespace Tessary.Client.Game.Social.Portraits;

/// <summary>Unknown ids are reported and skipped.</summary>
public interface IPortraitModelSetter
{
    void SetPortraits(IEnumerable<IPortraitConfig> portraits);

    void SetInitialUnlockedPortraitIds(IEnumerable<string>? ids);

    /// <summary>Announces them.</summary>
    void UnlockNewPortraitsWithIds(IEnumerable<string>? ids);
}
