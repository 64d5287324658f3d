/*
 * Keeps the latest challenge config in memory: SetConfig replaces it and Invalidate drops it, so
 * readers get null until the next SetConfig and must handle that.
 */
namespace Tessary.Client.Game.Events.Challenges;

public interface IChallengeEventConfigSetter
{
    void SetConfig(ChallengeEventConfig config);
}

public interface IChallengeEventConfigGetter
{
    ChallengeEventConfig? GetConfig();
}

public sealed class ChallengeEventConfigModel : InvalidatableModel, IChallengeEventConfigSetter, IChallengeEventConfigGetter
{
    private ChallengeEventConfig? config;

    public void SetConfig(ChallengeEventConfig config) => this.config = config;

    public ChallengeEventConfig? GetConfig() => config;

    public override void Invalidate() => config = null;
}
