namespace Tessary.Client.Engine.Ui.Lists;

/// <summary>
/// Gives even and odd rows different background colours. A <see cref="RecyclerScrollview"/> sets the index of the row. Elsewhere,
/// the position of the node among its siblings is used.
/// </summary>
public sealed class AlternatingRow : Component
{
    [Wired] private readonly Image background = null!;
    [Wired] private readonly Color evenColor, oddColor;

    private bool wasTold;

    public void SetIndex(int index)
    {
        background.Color = index % 2 == 0 ? evenColor : oddColor;
        wasTold = true;
    }

    protected override void OnStart()
    {
        if (!wasTold)
            SetIndex(Node.SiblingIndex);
    }
}
