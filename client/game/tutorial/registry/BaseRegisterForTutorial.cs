namespace Tessary.Client.Game.Tutorial.Registry;

/// <summary>Lets the tutorial find a control by what it shows at the moment, for as long as it is active.</summary>
public abstract class BaseRegisterForTutorial : Component
{
    private (string Key, Node Node)? registered;

    protected abstract TutorialRegistryCategory<Node> RegistryCategory { get; }

    protected abstract Node? NodeToRegister { get; }

    /// <summary>Null while the control shows nothing.</summary>
    protected abstract string? Key { get; }

    /// <summary>Calls <see cref="Refresh"/> from now on when the control shows something else.</summary>
    protected abstract void Subscribe();

    protected abstract void Unsubscribe();

    protected void Refresh()
    {
        if (registered is var (oldKey, oldNode))
            RegistryCategory.Unregister(oldKey, oldNode);
        registered = IsActiveAndEnabled && Key is { Length: > 0 } key && NodeToRegister is { } node ? (key, node) : null;
        if (registered is var (newKey, newNode))
            RegistryCategory.Register(newKey, newNode);
    }

    protected override void OnWake() => Subscribe();

    protected override void OnEnable() => Refresh();

    protected override void OnDisable() => Refresh();

    protected override void OnDestroy()
    {
        Unsubscribe();
        Refresh();
    }
}
