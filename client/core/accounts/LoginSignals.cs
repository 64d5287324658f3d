namespace Tessary.Client.Core.Accounts;

public sealed class PlayerLoggedIntoMarketSignal : Signal<PlayerLoggedIntoMarketSignal, CurrentMarket>;

public sealed class PlayerLoggedIntoWorldSignal : Signal<PlayerLoggedIntoWorldSignal, ICurrentWorld>;

public sealed class AccountUserIdChangedSignal : Signal<AccountUserIdChangedSignal, int>;

public sealed class ConnectedToMarketSignal : Signal<ConnectedToMarketSignal, IMarketConnectionInfo>;
