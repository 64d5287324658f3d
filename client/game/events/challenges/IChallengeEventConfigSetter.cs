/*
 * Write access to the challenge's config, apart from the reading interface
 * IChallengeEventDataProvider.
 */
namespace Tessary.Client.Game.Events.Challenges;

[Unbuilt]
public interface IChallengeEventConfigSetter
{
    void SetConfig(ChallengeEventConfig config);
}
