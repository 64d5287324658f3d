namespace Tessary.Platform.Tests.Scenes;

public sealed class StageTests
{
    [Fact]
    public async Task Two_stages_side_by_side_each_see_themselves_alone()
    {
        using var first = new HeadlessHost();
        using var second = new HeadlessHost();
        List<string> seen = [];
        first.Stage.On(FramePhase.Events, () => seen.Add(Stage.Current == first.Stage ? "first" : "wrong"));
        second.Stage.On(FramePhase.Events, () => seen.Add(Stage.Current == second.Stage ? "second" : "wrong"));

        first.RunFrames();
        second.RunFrames();
        first.RunFrames();

        Assert.Equal(["first", "second", "first"], seen);
        Assert.Same(first.Stage, await Task.Run(() => Stage.Current, TestContext.Current.CancellationToken));
    }
}
