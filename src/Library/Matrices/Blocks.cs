using System.Runtime.CompilerServices;

namespace Orvane_Tools.Core;

/// <summary>Three rows that lie in the matrix itself.</summary>
[InlineArray(3)]
struct Block3<TRow>
{
    TRow first;
}

/// <summary>Four rows that lie in the matrix itself.</summary>
[InlineArray(4)]
struct Block4<TRow>
{
    TRow first;
}
