namespace Tessary.Client.Core.Accounts;

public sealed class PlayerClickedRegisterButtonSignal : Signal<PlayerClickedRegisterButtonSignal>;

public sealed class PlayerLoggedOutOfMarketSuccessfully : Signal<PlayerLoggedOutOfMarketSuccessfully>;

public sealed class PlayerLoggedOutOfWorldSuccessfully : Signal<PlayerLoggedOutOfWorldSuccessfully>;

/// <summary>The player has logged in, or a new world has been added to the player's list of worlds.</summary>
public sealed class PlayerLoggedIntoMarketSignal : Signal<PlayerLoggedIntoMarketSignal, CurrentMarket>;

/// <summary>The player has entered a world. From now on, requests can be sent to its game server.</summary>
public sealed class PlayerLoggedIntoWorldSignal : Signal<PlayerLoggedIntoWorldSignal, ICurrentWorld>;

/// <summary>Also fired when the same market is selected again.</summary>
public sealed class PlayerMarketSelectedSignal : Signal<PlayerMarketSelectedSignal, Market>;

/// <summary>The selected login server has answered the version check. Can be fired several times in one session.</summary>
public sealed class ConnectedToMarketSignal : Signal<ConnectedToMarketSignal, IMarketConnectionInfo>;

/// <summary>The saved account name has changed. The name is empty after the saved login was deleted.</summary>
public sealed class AccountUserChangedSignal : Signal<AccountUserChangedSignal, string>;

public sealed class AccountUserIdChangedSignal : Signal<AccountUserIdChangedSignal, int>;

/// <summary>A guest has registered a full account.</summary>
public sealed class AccountUserRegisteredSignal : Signal<AccountUserRegisteredSignal>;

/// <summary>A login, a registration or a version check has failed for good.</summary>
public sealed class LoginFailedSignal : Signal<LoginFailedSignal>;
