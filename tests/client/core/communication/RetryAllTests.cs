using Tessary.Api;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Communication.Errors;

namespace Tessary.Client.Tests.Core.Communication;

public sealed class RetryAllTests : CommunicationFixture
{
    private static readonly IError TimeOut = new TimeOutError("");

    public RetryAllTests() => InterceptTries();

    [Fact]
    public void OnePressResendsEveryFailedBatchOnce()
    {
        Outcome first = Fail(), second = Fail();

        PressRetry();
        PressRetry();
        Assert.Equal((4, true), (Tries.Count, Around.IsBlocked));
        Tries[2].Report.OnSuccess();
        Tries[3].Report.OnSuccess();

        Assert.Equal(("success", "success"), (first.ToString(), second.ToString()));
        Assert.Equal((false, false), (Around.IsBlocked, Around.IsRetryPopupOpen));
    }

    [Fact]
    public void RetryStillWorksAfterOneResentBatchTimedOutAndAnotherFailedForGood()
    {
        Outcome first = Fail(), second = Fail();
        PressRetry();

        Tries[2].Report.OnError(TimeOut);
        Tries[3].Report.OnError(new InvalidServerResponseCodeError(500));
        Assert.True(Around.IsRetryPopupOpen);
        PressRetry();
        Tries[4].Report.OnSuccess();

        Assert.Equal(("success", nameof(InvalidServerResponseCodeError), 5), (first.ToString(), second.ToString(), Tries.Count));
    }

    [Fact]
    public void WhatFailedMeanwhileIsResentUnaskedOnceTheRestSucceeded()
    {
        Fail();
        PressRetry();
        Fail();

        Tries[1].Report.OnSuccess();

        Assert.Equal(Tries[2].Requests, Tries[3].Requests);
        Assert.False(Around.IsRetryPopupOpen);
    }

    [Fact]
    public void ABatchThatFailsInsideItsRestartIsNotLost()
    {
        var outcome = new Outcome();
        var isUp = false;
        ((MessageBackendSubscriber)Bus).SubscribeBackend(
            (_, report, _) => (isUp ? report.OnSuccess : new Action(() => report.OnError(TimeOut)))(),
            ConnectionProviderType.HTTP);
        Bus.SendBackendMessage(outcome, new BaseBackendRequestSettings(0, true, true), new RequestCityMapServiceUpdate());

        PressRetry();
        isUp = true;
        PressRetry();

        Assert.Equal("success", outcome.ToString());
    }

    [Fact]
    public void WithoutANetworkThePopupReturnsAfterASecond()
    {
        Fail();
        Around.HasNetworkConnection = false;

        PressRetry();
        Host.RunFor(0.9);
        Assert.Equal((true, false), (Around.IsBlocked, Around.IsRetryPopupOpen));
        Host.RunFor(0.2);
        Assert.Equal((false, true, 1), (Around.IsBlocked, Around.IsRetryPopupOpen, Tries.Count));

        Around.HasNetworkConnection = true;
        PressRetry();
        Assert.Equal(2, Tries.Count);
    }

    [Fact]
    public void ALogoutDuringRetryAllLeavesRetryWorkingForTheNextSession()
    {
        Fail();
        PressRetry();

        LogOut();
        Assert.Equal((false, false), (Around.IsBlocked, Around.IsRetryPopupOpen));
        Fail();
        PressRetry();

        Assert.Equal(4, Tries.Count);
        Assert.Equal(Tries[2].Requests, Tries[3].Requests);
    }

    [Fact]
    public void TheTutorialIsNotInterrupted()
    {
        Around.IsScriptActive = true;
        Fail();
        Assert.False(Around.IsRetryPopupOpen);

        Around.IsScriptFinished = true;
        Fail();
        Assert.True(Around.IsRetryPopupOpen);
        PressRetry();
        Assert.Equal(4, Tries.Count);
    }

    private Outcome Fail()
    {
        var outcome = Send(new BaseBackendRequestSettings(0, true, true), new RequestCityMapServiceUpdate());
        Tries[^1].Report.OnError(TimeOut);
        return outcome;
    }
}
