namespace Tessary.Client.Game.Tutorial.Registry;

/// <summary>Registers a control, so that the tutorial can find it by an id.</summary>
public abstract class BaseRegisterForTutorial : Component
{
    private (string Key, Node Node)? registered;

    protected abstract TutorialRegistryCategory<Node> RegistryCategory { get; }

    protected abstract Node? NodeToRegister { get; }

    /// <summary>The id by which the tutorial finds the control. Null while the control shows nothing.</summary>
    protected abstract string? Key { get; }

    /// <summary>Makes sure that <see cref="Refresh"/> is called whenever <see cref="Key"/> changes.</summary>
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
