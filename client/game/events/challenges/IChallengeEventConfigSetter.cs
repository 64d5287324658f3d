namespace Tessary.Client.Game.Events.Challenges;

public interface IChallengeEventConfigSetter
{
    void SetConfig(ChallengeEventConfig config);
}
