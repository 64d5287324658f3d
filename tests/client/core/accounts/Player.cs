using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Accounts.Credentials;
using Tessary.Client.Core.Accounts.Email;
using Tessary.Client.Core.Accounts.Model;
using Tessary.Client.Core.Accounts.Screen;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Social.Players;
using Tessary.World.Faults;

namespace Tessary.Client.Tests.Core.Accounts;

/// <summary>Plays the real client against the real world, with the mouse and the keyboard.</summary>
internal sealed class Player(TestClient client) : IDisposable
{
    public const string Name = "Aldermoor", Password = " open sesame ", Email = "Alder@moor.example";

    private static readonly string? PictureFolder = Environment.GetEnvironmentVariable("TESSARY_PICTURES");

    public TestClient Client => client;

    public FaultSwitches Faults => client.World.Faults;

    public IAccountModelDataProvider Account => client.Get<IAccountModelDataProvider>();

    public IMarketModelDataProvider Markets => client.Get<IMarketModelDataProvider>();

    public LoginState Screen => client.Find<LoginMediator>().State;

    public OpenedDialogData? Window => client.Get<IDialogModelDataProvider>().CurrentOpenedDialog;

    /// <summary>The names of all open windows.</summary>
    public List<string> Windows =>
        client.Get<IDialogModelDataProvider>().GetOpenDialogs().ConvertAll(window => window.DialogName);

    /// <summary>Starts the game for the first time and waits until the player can choose a people.</summary>
    public static Player New(Action<TestClient>? prepare = null, Action<Container>? rebind = null)
    {
        var player = new Player(TestClient.WithWorld(rebind: rebind, prepare: prepare));
        player.Reach(GameStateId.RaceSelection);
        return player;
    }

    /// <summary>Founds a city of humans without an account.</summary>
    public static Player Guest(Action<Container>? rebind = null)
    {
        var player = New(rebind: rebind);
        player.Click("buttonSelectHumans");
        player.Reach(GameStateId.City);
        return player;
    }

    /// <summary>Founds a city and registers an account with <see cref="Name"/> and <see cref="Password"/>.</summary>
    public static Player Registered(ISecretVault? keyring = null)
    {
        var player = Guest();
        if (keyring is not null)
            CredentialStore.Current.SystemVault = keyring;
        player.Client.Get<UpdatePlayerNameCommand>().Execute(Name);
        player.Until(() => player.Account.GetAccountName() == Name);
        player.Client.Get<RegisterDirectPlayAccountCommand>().Execute(Email, Password, false);
        player.Click("MentorWithBubble_content");
        CredentialStore.Current.Moving.Wait();
        return player;
    }

    /// <summary>
    /// Registers an account, then opens the empty login form as on another computer, which doesn't know the account.
    /// </summary>
    public static Player AtLoginForm()
    {
        var player = Registered();
        player.Client.Get<ManualLogoutCommand>().Execute();
        player.Client.Get<IAccountModelSetter>().ResetCredentials();
        player.Client.Restart();
        player.Click("backButton");
        player.Click("buttonChoseAccount");
        return player;
    }

    public void RestartWorld() => client.World.RestartAsync().GetAwaiter().GetResult();

    public void Open<T>(Dialog<T> dialog, T parameter) => client.Get<OpenDialogCommand>().Execute(dialog, parameter);

    public void Until(Func<bool> condition) => client.RunUntil(condition);

    public void Reach(GameStateId state) => client.RunUntil(state);

    /// <summary>Waits until a click would reach the control, and clicks it.</summary>
    public void Click(string name) => client.Host.Click(Reachable(name).Node);

    /// <summary>Waits until a click would reach the control, and clicks it. First clicks away the hints that cover it.</summary>
    public void Click(Selectable control)
    {
        client.RunUntil(
            () =>
            {
                if (!CanUse(control) && Controls("tutorialOverlay").FirstOrDefault(CanUse) is { } hint)
                    client.Host.Click(hint);
                return CanUse(control);
            },
            complaint: $"No click could reach {control}.");
        client.Host.Click(control);
    }

    /// <summary>
    /// Clicks the tab with this label. Tries again if the click missed, because a window that has just loaded moves its tabs.
    /// </summary>
    public void ClickTab(string label)
    {
        Until(() =>
        {
            var tab = client.Stage.Scenes.FindAll<DialogDefaultStyle>()
                .SelectMany(window => window.TabContainer?.GetAllInChildren<Button>() ?? [])
                .First(button => button.Node.IsActiveInHierarchy && button.Node.GetInChildren<Text>()?.Text == label);
            var clicks = tab.ClickCount;
            client.Host.Click(tab.Node);
            return tab.ClickCount > clicks || !tab.IsInteractable;
        });
        client.Host.RunFor(0.4);
    }

    /// <summary>Clicks into the input field with this name and replaces its text. The next click ends the typing.</summary>
    public void Type(string field, string text) => Type((InputField)Reachable(field), text);

    /// <summary>Clicks into the number field with this name and types a number. The next click ends the typing.</summary>
    public void Type(string field, int number) =>
        Type(client.Stage.Scenes.FindAll<InputField>().First(input => input.Node.Parent!.Name == field), $"{number}");

    public void Press(Key key)
    {
        client.Host.PressKey(key);
        client.Host.RunFrames(2);
    }

    public void LogIn(string name = Name, string password = Password)
    {
        Type("textLoginUserName", name);
        Type("textLoginPassword", password);
        Click("buttonLogin");
    }

    /// <summary>Waits until this window is on top and its opening animation has ended.</summary>
    public void See(DialogBase dialog) => Until(() => Window is { FinishedAnimating: true } window && window.Dialog == dialog);

    /// <summary>Whether any text on the screen contains these words.</summary>
    public bool Reads(string words) => client.Stage.Scenes.FindAll<Text>().Any(text => text.Text.Contains(words));

    /// <summary>Whether a control with this name is on the screen, even if a click would not reach it.</summary>
    public bool Shows(string name) => Controls(name).Any();

    /// <summary>Whether a click would reach a control with this name.</summary>
    public bool CanUse(string name) => Controls(name).Any(CanUse);

    public bool CanUse(Selectable control) => control.IsInteractable
        && Window is null or { FinishedAnimating: true }
        && (Window is not null || !client.Get<IGameStateMachine>().IsInTransition())
        && client.Host.CanClick(control.Node);

    /// <summary>
    /// Saves pictures of the screen in several sizes, if the environment variable TESSARY_PICTURES names a folder for them.
    /// </summary>
    public void Photograph(string name)
    {
        if (PictureFolder is null)
            return;
        client.Host.RunFor(0.6);
        foreach (var size in new Vector2[] { new(1280, 720), new(2560, 1440), new(1200, 900), new(2520, 1080) })
            client.Host.SavePicture(
                Path.Combine(Directory.CreateDirectory(PictureFolder).FullName, $"{name}-{size.X}.png"), size);
    }

    public void Dispose() => client.Dispose();

    /// <summary>Waits until a click would reach a control with this name, and returns the control.</summary>
    public Selectable Reachable(string name)
    {
        client.RunUntil(() => CanUse(name), complaint: $"No click could reach the control {name}.");
        return Controls(name).First(CanUse);
    }

    private void Type(InputField field, string text)
    {
        Click(field);

        // The click has already selected a whole number.
        if (field.Kind != InputKind.Integer)
            client.Host.PressKey(Key.A, KeyModifiers.Control);
        client.Host.Type(text);
        client.Host.RunFrames(2);
    }

    private IEnumerable<Selectable> Controls(string name) =>
        client.Stage.Scenes.FindAll<Selectable>().Where(control => control.Node.Name == name);
}
