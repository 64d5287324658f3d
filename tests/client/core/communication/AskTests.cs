/*
 * Tests how a QuorController pairs each question with its own answer or failure. The fixture keeps
 * every try in Tries, and the tests play the server by handing responses to the bus and reporting
 * how a try ended. Asker exposes the controller's Ask, and its callbacks write to heard, so the
 * list shows who was told what and in which order.
 */
using Tessary.Api;
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication.Errors;

namespace Tessary.Client.Tests.Core.Communication;

public sealed class AskTests : CommunicationFixture
{
    private readonly List<string> heard = [];
    private readonly Asker asker;

    public AskTests()
    {
        InterceptTries();
        asker = Container.Create<Asker>();
    }

    [Fact]
    public void Each_hears_the_answer_to_the_own_question_once()
    {
        Ask("first");
        Ask("second");

        Receive(Answer(1));
        Receive(Answer(1));
        // No request id is set here, so although the class matches, neither waiting question may
        // take it.
        Receive(new ResponseTreasureServiceOpenTreasure());
        Assert.Equal(["second"], heard);

        Receive(Answer(0));
        // A successful end of the try after the answer must not add a second call or a failure.
        Tries.ForEach(each => each.Report.OnSuccess());
        Assert.Equal(["second", "first"], heard);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_is_refused_or_lost_hears_that_once_and_no_answer_after_it(bool isRefused)
    {
        Ask("treasure");

        if (isRefused)
            Receive(new ResponseExceptionServiceException
            {
                RequestId = Tries[0].Requests[0].RequestId,
                ResponseData = new SoftGameExceptionVO(),
            });
        Assert.Empty(heard);
        if (isRefused)
            Tries[0].Report.OnSuccess();
        else
            Tries[0].Report.OnError(new NoSessionError());
        // The late answer carries the right id but must find nobody waiting, since the failure has
        // already been told.
        Receive(Answer(0));

        Assert.Equal(["no treasure"], heard);
    }

    private void Ask(string name) => asker.OpenTreasure(() => heard.Add(name), () => heard.Add($"no {name}"));

    private ServerResponse Answer(int index) =>
        new ResponseTreasureServiceOpenTreasure { RequestId = Tries[index].Requests[0].RequestId };

    private sealed class Asker : QuorController
    {
        public void OpenTreasure(Action answered, Action failed) =>
            Ask(new RequestTreasureServiceOpenTreasure("any"), _ => answered(), failed);
    }
}
