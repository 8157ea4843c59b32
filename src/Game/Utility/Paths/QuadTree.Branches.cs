using System.Numerics;

namespace Utility;

/// <summary>What a tree is made of.</summary>
partial class QuadTree<T>
{
    sealed class Leaf
    {
        public static readonly Stack<Leaf> Pool = [];

        public Branch Branch { get; private set; } = null!;
        public T Value { get; private set; } = null!;
        public Quad Quad { get; private set; }

        public static Leaf Take(Branch branch, T value, Quad quad)
        {
            var leaf = Pool.TryPop(out var used) ? used : new Leaf();
            leaf.Branch = branch;
            leaf.Value = value;
            leaf.Quad = quad;
            branch.Leaves.Add(leaf);
            return leaf;
        }

        public void Drop()
        {
            Branch.Leaves.Remove(this);
            GiveBack();
        }

        public void GiveBack()
        {
            Branch = null!;
            Value = null!;
            Pool.Push(this);
        }
    }

    sealed class Branch
    {
        public static readonly Stack<Branch> Pool = [];

        readonly Quad[] quads = new Quad[4];
        readonly Branch?[] branches = new Branch?[4];

        public List<Leaf> Leaves { get; } = [];
        public Branch? Parent { get; private set; }
        public int Depth { get; private set; }
        public bool Split { get; set; }

        public static Branch Take(Branch? parent, Quad region)
        {
            var branch = Pool.TryPop(out var used) ? used : new Branch();
            branch.Parent = parent;
            branch.Depth = parent == null ? 0 : parent.Depth + 1;
            float middleX = region.MinX + (region.MaxX - region.MinX) / 2;
            float middleY = region.MinY + (region.MaxY - region.MinY) / 2;
            branch.quads[0] = region with { MaxX = middleX, MaxY = middleY };
            branch.quads[1] = region with { MinX = middleX, MaxY = middleY };
            branch.quads[2] = region with { MinX = middleX, MinY = middleY };
            branch.quads[3] = region with { MaxX = middleX, MinY = middleY };
            return branch;
        }

        /// <summary>The quarter that takes a rectangle whole, if this branch has quarters.</summary>
        public Branch? QuarterFor(Quad quad)
        {
            int index = Split ? Array.FindIndex(quads, quarter => quarter.Contains(quad)) : -1;
            return index < 0 ? null : branches[index] ??= Take(this, quads[index]);
        }

        public void AddWithin(in Quad area, List<T> values)
        {
            AddOwnWithin(area, values);
            foreach (var branch in branches)
                branch?.AddWithin(area, values);
        }

        public void AddOwnWithin(in Quad area, List<T> values)
        {
            foreach (var leaf in Leaves)
                if (leaf.Quad.Intersects(area))
                    values.Add(leaf.Value);
        }

        public void AddAt(Vector2 pos, List<T> values)
        {
            foreach (var leaf in Leaves)
                if (leaf.Quad.Contains(pos.X, pos.Y))
                    values.Add(leaf.Value);
            foreach (var branch in branches)
                branch?.AddAt(pos, values);
        }

        public T? FirstAt(Vector2 pos)
        {
            foreach (var leaf in Leaves)
                if (leaf.Quad.Contains(pos.X, pos.Y))
                    return leaf.Value;
            foreach (var branch in branches)
                if (branch?.FirstAt(pos) is { } value)
                    return value;
            return null;
        }

        public int Count() => 1 + branches.Sum(branch => branch?.Count() ?? 0);

        /// <summary>Gives back all that is below; this branch stays.</summary>
        public void Clear()
        {
            foreach (var leaf in Leaves)
                leaf.GiveBack();
            Leaves.Clear();
            Split = false;
            for (int i = 0; i < branches.Length; i++)
            {
                if (branches[i] is not { } branch)
                    continue;
                branch.Clear();
                Pool.Push(branch);
                branches[i] = null;
            }
        }
    }
}
