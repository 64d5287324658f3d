namespace Tessary.Client.Core.Accounts;

public sealed class PlayerClickedRegisterButtonSignal : Signal<PlayerClickedRegisterButtonSignal>;

public sealed class PlayerLoggedOutOfMarketSuccessfully : Signal<PlayerLoggedOutOfMarketSuccessfully>;

public sealed class PlayerLoggedOutOfWorldSuccessfully : Signal<PlayerLoggedOutOfWorldSuccessfully>;

/// <summary>Fired once more when a world login adds to the registered worlds.</summary>
public sealed class PlayerLoggedIntoMarketSignal : Signal<PlayerLoggedIntoMarketSignal, CurrentMarket>;

/// <summary>Game requests may be sent from now on.</summary>
public sealed class PlayerLoggedIntoWorldSignal : Signal<PlayerLoggedIntoWorldSignal, ICurrentWorld>;

/// <summary>Also fired when the same market is selected again.</summary>
public sealed class PlayerMarketSelectedSignal : Signal<PlayerMarketSelectedSignal, Market>;

/// <summary>A version check of the selected market has succeeded; there may be several in one session.</summary>
public sealed class ConnectedToMarketSignal : Signal<ConnectedToMarketSignal, IMarketConnectionInfo>;

/// <summary>The account's name was saved; it is empty after the saved login was forgotten.</summary>
public sealed class AccountUserChangedSignal : Signal<AccountUserChangedSignal, string>;

public sealed class AccountUserIdChangedSignal : Signal<AccountUserIdChangedSignal, int>;

/// <summary>A guest has become a full account.</summary>
public sealed class AccountUserRegisteredSignal : Signal<AccountUserRegisteredSignal>;

/// <summary>
/// A login or registration has stopped for good, and nothing more will come of it unless the player tries again.
/// </summary>
public sealed class LoginFailedSignal : Signal<LoginFailedSignal>;
