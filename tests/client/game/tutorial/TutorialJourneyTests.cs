namespace Tessary.Client.Tests.Game.Tutorial;

public sealed class TutorialJourneyTests
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_new_player_of_either_people_follows_it_to_its_end(bool isHuman)
    {
        using var pupil = new Pupil(isHuman);
        Assert.True(pupil.IsLearning);

        pupil.Client.RunUntil(
            () =>
            {
                pupil.Act();
                return !pupil.IsLearning;
            },
            realSeconds: 240);

        Assert.Equal([], pupil.Client.Problems);
    }
}
