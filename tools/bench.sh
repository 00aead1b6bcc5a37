#!/bin/sh
# Measures the budgets, built as ./play builds the game: tools/bench.sh [keep | TRIAL... | openings [WINDOW...]].
# "keep" stores the figures to compare with.
cd "$(dirname "$0")/.." || exit
yes='' virtual='' wishes=''
. tools/setup.sh
set_up

publish tools/Bench || exit
dotnet tools/Bench/bin/ready/Velmora.Bench.dll "$@"
