using System.Text;

namespace Tessary.World.Tests;

public class RehearsalTests
{
    [Fact]
    public void A_rehearsed_start_gets_real_answers()
    {
        var answers = Array.ConvertAll(LocalWorld.Rehearse(), reply => Encoding.UTF8.GetString(reply.Body.Span));

        Assert.All(answers, answer => Assert.DoesNotContain("Exception", answer));
        Assert.Contains(nameof(StartupVO), answers[1]);
    }
}
