namespace Storylamp.Engine.Controls;

/// <summary>Remembers, in cells as large as the brush, which parts of a card were scratched.</summary>
public sealed class ScratchGrid(double width, double height, double cell)
{
    private readonly bool[,] _cells = new bool[(int)Math.Ceiling(width / cell), (int)Math.Ceiling(height / cell)];
    private int _marked;

    public int Columns => _cells.GetLength(0);

    public int Rows => _cells.GetLength(1);

    /// <summary>The scratched share, 0 to 1.</summary>
    public double Share => _cells.Length == 0 ? 0 : (double)_marked / _cells.Length;

    /// <summary>Marks the cell under a point; outside the card nothing.</summary>
    public void Mark(double x, double y)
    {
        var (column, row) = ((int)Math.Floor(x / width * Columns), (int)Math.Floor(y / height * Rows));
        if (column < 0 || row < 0 || column >= Columns || row >= Rows || _cells[column, row])
            return;
        _cells[column, row] = true;
        _marked++;
    }
}
