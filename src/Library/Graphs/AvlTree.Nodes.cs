namespace Orvane_Tools.Collections;

partial class AvlTree<TKey, TValue>
{
    sealed class AvlNode(TKey key, TValue value)
    {
        public readonly TKey Key = key;
        public TValue Value = value;
        public int Height = 1;
        public AvlNode? Left;
        public AvlNode? Right;

        /// <summary>Above 0 when the left side is higher.</summary>
        public int Balance => HeightOf(Left) - HeightOf(Right);

        public void Measure() => Height = 1 + Math.Max(HeightOf(Left), HeightOf(Right));

        static int HeightOf(AvlNode? node) => node?.Height ?? 0;
    }

    /// <returns>Whether the key is new.</returns>
    static bool Insert(ref AvlNode? node, TKey key, TValue value, bool replace)
    {
        if (node is null)
        {
            node = new(key, value);
            return true;
        }
        int order = key.CompareTo(node.Key);
        if (order == 0)
        {
            if (replace)
                node.Value = value;
            return false;
        }
        if (!Insert(ref order < 0 ? ref node.Left : ref node.Right, key, value, replace))
            return false;
        node = Rebalance(node);
        return true;
    }

    static bool Remove(ref AvlNode? node, TKey key)
    {
        if (node is null)
            return false;
        int order = key.CompareTo(node.Key);
        if (order == 0)
        {
            node = Join(node.Left, node.Right);
            return true;
        }
        if (!Remove(ref order < 0 ? ref node.Left : ref node.Right, key))
            return false;
        node = Rebalance(node);
        return true;
    }

    /// <summary>Puts the smallest node of the right side above both.</summary>
    static AvlNode? Join(AvlNode? left, AvlNode? right)
    {
        if (left is null)
            return right;
        if (right is null)
            return left;
        var successor = right;
        while (successor.Left is not null)
            successor = successor.Left;
        Remove(ref right, successor.Key);
        successor.Left = left;
        successor.Right = right;
        return Rebalance(successor);
    }

    static AvlNode Rebalance(AvlNode node)
    {
        node.Measure();
        if (node.Balance < -1)
        {
            if (node.Right!.Balance > 0)
                node.Right = RotateRight(node.Right);
            return RotateLeft(node);
        }
        if (node.Balance > 1)
        {
            if (node.Left!.Balance < 0)
                node.Left = RotateLeft(node.Left);
            return RotateRight(node);
        }
        return node;
    }

    static AvlNode RotateLeft(AvlNode node)
    {
        var top = node.Right!;
        node.Right = top.Left;
        top.Left = node;
        node.Measure();
        top.Measure();
        return top;
    }

    static AvlNode RotateRight(AvlNode node)
    {
        var top = node.Left!;
        node.Left = top.Right;
        top.Right = node;
        node.Measure();
        top.Measure();
        return top;
    }
}
