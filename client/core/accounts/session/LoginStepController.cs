using Tessary.Api.Records;
using Tessary.Client.Core.Accounts.Model;
using Tessary.Client.Core.Communication;

namespace Tessary.Client.Core.Accounts.Session;

/// <summary>A request that is a step of the <see cref="LoginAttempt"/>.</summary>
public abstract class LoginStepController<TResponseVO, TServer, TParam>(PreLoginCall call)
    : HttpRequestResponseController<TResponseVO, TServer, TParam>(call)
    where TResponseVO : AbstractVO where TServer : IServer
{
    [field: Inject]
    protected LoginAttempt Attempt { get; private set; } = null!;

    [field: Inject]
    protected IMarketModelDataProvider Markets { get; private set; } = null!;

    [field: Inject]
    protected IMarketModelSetters MarketSetters { get; private set; } = null!;

    [field: Inject]
    protected IAccountModelDataProvider Account { get; private set; } = null!;

    [field: Inject]
    protected IAccountModelSetter AccountSetter { get; private set; } = null!;

    [field: Inject]
    protected IAccountController AccountController { get; private set; } = null!;

    protected sealed override void OnStarting(Action abandon) => Attempt.BeginStep(abandon);

    protected override void OnGaveUp(IError error, TParam param) => Attempt.Fail(error);
}
